import { deviceDetails } from '../device/deviceDetails';

export const useDeviceDetails = () => deviceDetails();
