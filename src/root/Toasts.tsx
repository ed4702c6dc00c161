import { configureToast, Toast, useTessalineTheme } from "@/tessaline";
import { isAppium } from "@/utils/analytics";

configureToast({ silent: isAppium });

export function Toasts() {
	const { tokens } = useTessalineTheme();
	return <Toast bottomOffset={tokens["space-base"]} />;
}
