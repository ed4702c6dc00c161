import { AppProvider } from "./AppProvider";
import { CrashReporter } from "./crash/CrashReporter";
import { isHeadlessLaunch } from "./isHeadlessLaunch";

export const Root = () => (
	<CrashReporter>
		<AppProvider isHeadless={isHeadlessLaunch} />
	</CrashReporter>
);
