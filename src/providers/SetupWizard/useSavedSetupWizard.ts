import { useCallback, useRef, useState } from "react";
import { useLazyQueryPromise } from "@/graphql/clients";
import { SETUP_WIZARD_STATE_QUERY } from "./query";
import type { AccountWithSetupWizardFragment } from "./query.generated";

/** The wizard's answers as the service has saved them. */
export function useSavedSetupWizard() {
	const querySetupWizard = useLazyQueryPromise(() => SETUP_WIZARD_STATE_QUERY);
	const [savedAccount, setSavedAccount] = useState<AccountWithSetupWizardFragment>();
	const [isLoading, setIsLoading] = useState(false);
	/** Another user may have signed in before a response arrives, so only the newest one counts. */
	const lastRequestNumber = useRef(0);
	const fetchSetupWizard = useCallback(async () => {
		const requestNumber = ++lastRequestNumber.current;
		const isNewest = () => requestNumber === lastRequestNumber.current;
		setIsLoading(true);
		try {
			const { data } = await querySetupWizard(undefined, { fetchPolicy: "no-cache" });
			if (!data) throw new Error("Setup wizard fetch failed");
			if (isNewest()) setSavedAccount(data.account);
			return data;
		} finally {
			if (isNewest()) setIsLoading(false);
		}
	}, [querySetupWizard]);

	return { savedAccount, setSavedAccount, isLoading, fetchSetupWizard };
}
