export { useDeveloperSettingsSplit } from "./useDeveloperSettingsSplit";
