import { useCallback } from "react";
import { notices } from "@/platform/notices";
import { useClearFileUploads } from "@/providers/FileUpload/FileUploadProvider";
import { useRiskEvaluation } from "@/providers/RiskEvaluation";
import { useSetupWizardDispatch } from "@/providers/SetupWizard";
import { LOGOUT, recordEvent } from "@/utils/analytics";
import { clearLeftFiles } from "@/utils/leftFiles";
import { pause } from "@/utils/pause";
import { signedInOwner, storage } from "@/utils/storage";
import { runAll, useForgetPerson } from "../hooks/useForgetPerson";
import { useAuthenticationDispatch } from "../state";

/** A dead connection must not hold the person on the way out. */
const PATIENCE = 5000;

interface LogoutOptions {
	/** Nobody asked for it, so half-typed forms stay for their owner. */
	isForced?: boolean;
}

/** Ends the session and removes all that the phone holds of the person. Never rejects. */
export function useLogout() {
	const dispatch = useAuthenticationDispatch();
	const dispatchSetupWizard = useSetupWizardDispatch();
	const { clearRiskEvaluation } = useRiskEvaluation();
	const { clearUploads } = useClearFileUploads();
	const forgetPerson = useForgetPerson();

	return useCallback(
		async ({ isForced = false }: LogoutOptions = {}): Promise<void> => {
			dispatch({ type: "LOGOUT_START" });
			dispatchSetupWizard({ type: "CLEAR_SETUP_WIZARD" });
			const leaving = isForced ? undefined : signedInOwner();
			// While the reports still know the person.
			void runAll([() => recordEvent({ name: LOGOUT, sendToAmplitude: true })]);
			const { essential, rest } = forgetPerson();
			const others = runAll([
				clearRiskEvaluation,
				() => storage.removeCache(leaving),
				() => clearUploads({ isForced }),
				() => notices.setBadge(0),
			]);
			// Who was signed out without asking may have a form open.
			const before = Date.now();
			if (!isForced) void runAll([() => others.then(() => clearLeftFiles({ before }))]);
			const patience = pause(PATIENCE);
			await essential;
			await Promise.race([Promise.all([rest, others]), patience]);
			dispatch({ type: "LOGOUT_COMPLETE" });
		},
		[dispatch, dispatchSetupWizard, clearRiskEvaluation, clearUploads, forgetPerson],
	);
}
