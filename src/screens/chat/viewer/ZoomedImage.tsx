import { Image } from '../../../components/Image';

type Props = { uri: string; width: number; height: number; label: string };

export const ZoomedImage = ({ uri, width, height, label }: Props) => (
  <Image source={{ uri, cache: 'force-cache' }} width={width} height={height} resizeMode="contain" aria-label={label} />
);
