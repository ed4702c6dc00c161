import { AppProvider } from "./AppProvider";
import { isHeadlessLaunch } from "./isHeadlessLaunch";

export const Root = () => <AppProvider isHeadless={isHeadlessLaunch} />;
