import { useCallback } from "react";
import { notices } from "@/platform/notices";
import { useClearFileUploads } from "@/providers/FileUpload/FileUploadProvider";
import { writeDraftNow } from "@/providers/LocalCache";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";
import { useSetupWizardDispatch } from "@/providers/SetupWizard";
import { LOGOUT, recordEvent } from "@/utils/analytics";
import { clearLeftFiles } from "@/utils/leftFiles";
import { pause } from "@/utils/pause";
import { storage } from "@/utils/storage";
import { runAll, useForgetPerson } from "../hooks/useForgetPerson";
import { useAuthenticationDispatch } from "../state";

/** The time limit for a logout on a dead connection, in milliseconds. */
const PATIENCE = 5000;

/** Ends the session and deletes the user's data from the phone, except drafts and unsent work. Never rejects. */
export function useLogout() {
	const dispatch = useAuthenticationDispatch();
	const dispatchSetupWizard = useSetupWizardDispatch();
	const { clearRiskEvaluation } = useRiskEvaluation();
	const { clearUploads } = useClearFileUploads();
	const forgetPerson = useForgetPerson();

	return useCallback(async (): Promise<void> => {
		dispatch({ type: "LOGOUT_START" });
		dispatchSetupWizard({ type: "CLEAR_SETUP_WIZARD" });
		// Sent first, while the analytics still have the user.
		void runAll([() => recordEvent({ name: LOGOUT, sendToAmplitude: true })]);
		// What was typed last names files that must stay.
		writeDraftNow();
		const { essential, rest } = forgetPerson();
		const others = runAll([
			clearRiskEvaluation,
			() => storage.removeCache(),
			clearUploads,
			() => notices.setBadge(0),
		]);
		const before = Date.now();
		void runAll([() => others.then(() => clearLeftFiles({ before }))]);
		const patience = pause(PATIENCE);
		await essential;
		await Promise.race([Promise.all([rest, others]), patience]);
		dispatch({ type: "LOGOUT_COMPLETE" });
	}, [dispatch, dispatchSetupWizard, clearRiskEvaluation, clearUploads, forgetPerson]);
}
