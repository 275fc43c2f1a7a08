/*
 * Shows the title alone; React Native adds the button.
 */
import { Alert } from 'react-native';
import type { SystemAlert } from './systemAlert.types';

export const systemAlert: SystemAlert = (title) => Alert.alert(title);
