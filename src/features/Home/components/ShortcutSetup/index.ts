export { ShortcutSetupWrapper } from "./ShortcutSetupWrapper";
