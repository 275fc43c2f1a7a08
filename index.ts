// Phones run a module when something in it is first needed. These do their work by running, and before all others.
import 'expo';
import './src/routes';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { MainComponent } from './src/app/MainComponent';
import { start } from './src/app/start';

start();
AppRegistry.registerComponent('zivezoduvu', () => MainComponent);
// The generated phone projects, and the browser's page, start the component "main".
registerRootComponent(MainComponent);
