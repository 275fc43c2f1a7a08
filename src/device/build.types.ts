/** What the native side says about the installed app; read once. */
export type Environment = {
  BUILD_TYPE: string;
  APP_ID: string;
  APP_VERSION: string;
  APP_VERSION_NUMBER: number;
};
