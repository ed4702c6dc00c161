import { AppProvider } from "./AppProvider";
import { CrashReporter } from "./crash/CrashReporter";
import { isHeadlessLaunch } from "./isHeadlessLaunch";
import { OneWindow } from "./OneWindow";

export const Root = () => (
	<OneWindow>
		<CrashReporter>
			<AppProvider isHeadless={isHeadlessLaunch} />
		</CrashReporter>
	</OneWindow>
);
