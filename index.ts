import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { MainComponent } from './src/app/MainComponent';
import { start } from './src/app/start';

start();
AppRegistry.registerComponent('zivezoduvu', () => MainComponent);
// The generated phone projects, and the browser's page, start the component "main".
registerRootComponent(MainComponent);
