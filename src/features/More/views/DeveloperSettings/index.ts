export { DeveloperSettingsLoader as DeveloperSettings } from "./DeveloperSettingsLoader";
