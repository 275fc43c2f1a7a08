/*
 * Fills the phone's fields from app.json, using its Android entries, and takes the build type from
 * the address module.
 */
import { expo } from '../../app.json';
import { buildType } from './browser/address';
import './browser/door';
import type { Environment } from './build.types';

export const environment: Environment = {
  BUILD_TYPE: buildType,
  APP_ID: expo.android.package,
  APP_VERSION: expo.version,
  APP_VERSION_NUMBER: expo.android.versionCode,
};
