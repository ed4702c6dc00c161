import type { FormWizard } from "@/components/FormWizard";
import { useIsMounted } from "@/hooks/useIsMounted";
import { showToast } from "@/tessaline";
import { moneyManagementEmitter } from "../moneyManagementEmitter";

/** Returns a function that opens the wizard's result, or shows a toast if the user has left meanwhile. */
export function useShowWizardResult(
	{ stepCount, goToStep }: Pick<FormWizard<object, unknown>, "stepCount" | "goToStep">,
	setLoading: (isLoading: boolean) => void,
): (toastMessage: string) => void {
	const isMounted = useIsMounted();
	return (toastMessage) => {
		moneyManagementEmitter.emit("refreshMoneyHome", undefined);
		if (!isMounted()) {
			showToast({ message: toastMessage, bottomTabsVisible: true });
			return;
		}
		setLoading(false);
		const resultStep = stepCount + 1;
		goToStep(resultStep);
	};
}
