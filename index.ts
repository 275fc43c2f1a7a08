import { registerRootComponent } from 'expo';
import { MainComponent } from './src/app/MainComponent';

registerRootComponent(MainComponent);
