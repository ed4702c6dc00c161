/*
 * Reads the stored answer under a key made from the session, and reports the prompt as due unless
 * `true` is stored there. Recording an answer updates storage, local state and the wizard
 * together.
 */
import { useCallback, useContext, useEffect, useState } from "react";
import { generateNotificationPromptKey } from "@/modules/Authentication/hooks";
import { SessionContext } from "@/providers/Session";
import { useSetupWizardDispatch } from "@/providers/SetupWizard";
import { storage, storeOptional } from "@/utils/storage";

/** Whether this user still has to be asked on this phone, and a function that records the answer. */
export function useNotificationPromptState() {
	const { session } = useContext(SessionContext);
	const dispatch = useSetupWizardDispatch();
	const key = generateNotificationPromptKey(session ?? {});
	// Starts as answered, so that the prompt doesn't flash up before the effect has read the
	// storage.
	const [hasAnswered, setHasAnswered] = useState(true);
	useEffect(() => setHasAnswered(storage.readBoolean(key) === true), [key]);
	const setUserSeenNotificationPrompt = useCallback(() => {
		storeOptional(key, true);
		setHasAnswered(true);
		dispatch({ type: "NOTIFICATION_PROMPT_ANSWERED" });
	}, [key, dispatch]);
	return { shouldShowNotificationPrompt: !hasAnswered, setUserSeenNotificationPrompt };
}
