/*
 * Copies four values out of the native module once, when this module is first loaded.
 */
import { Environment as native } from '../../modules/tovalen';
import type { Environment } from './build.types';

export const environment: Environment = {
  BUILD_TYPE: native.BUILD_TYPE,
  APP_ID: native.APP_ID,
  APP_VERSION: native.APP_VERSION,
  APP_VERSION_NUMBER: native.APP_VERSION_NUMBER,
};
