export { Image as PlatformImage } from 'react-native';
