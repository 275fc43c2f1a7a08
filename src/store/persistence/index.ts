export { createPersistor, type Persistor } from './createPersistor';
export { withRehydration } from './rehydration';
