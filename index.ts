import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './src/App';
import { AppManifest } from './src/foundation/config/AppManifest';

AppRegistry.registerComponent(AppManifest.name, () => App);
// The generated native projects and the page ask for it as "main".
registerRootComponent(App);
