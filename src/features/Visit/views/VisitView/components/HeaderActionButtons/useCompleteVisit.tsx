import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useRef } from "react";
import { useCloseJobWorker } from "@/features/Job";
import { useVisitWithWaitingForms } from "@/features/JobForm";
import { InvoiceOrigin, type VisitActionUponComplete } from "@/graphql/enums";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { BottomSheetHandle, ContentOverlayHandle } from "@/tessaline";
import {
	useGenerateInvoiceFromVisit,
	useVisitCompletion,
	useVisitPermissions,
	type Visit,
	type VisitTimer,
} from "../../../../hooks";
import { follows, getCompletionChoices } from "../../../../utils/completionChoices";
import { getIncompleteForms } from "../../../../utils/incompleteForms";
import { JobFormIncomplete } from "../JobFormIncomplete";
import { VisitActionsBottomSheet } from "../VisitActionsBottomSheet";

interface CompleteVisit {
	/** Asks what is still missing and what follows, where there is something to ask. */
	askAndComplete: () => void;
	reopen: () => void;
	/** The service closes the job or makes an invoice. */
	isFollowing: boolean;
	questions: ReactNode;
}

/** The way to a completed visit, and what follows on it. */
export function useCompleteVisit(visit: Visit, timer: VisitTimer): CompleteVisit {
	const navigation = useNavigation();
	const hasClock = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const { markVisitComplete, markVisitUncomplete } = useVisitCompletion(visit);
	const closing = useCloseJobWorker(visit.job?.id ?? "");
	const [makeInvoice, isInvoicing] = useGenerateInvoiceFromVisit(visit);
	const formPrompt = useRef<ContentOverlayHandle>(null);
	const choiceSheet = useRef<BottomSheetHandle>(null);
	const choices = getCompletionChoices(visit, useVisitPermissions());
	const forms = getIncompleteForms(useVisitWithWaitingForms(visit));

	async function complete(choice?: VisitActionUponComplete) {
		const now = new Date();
		haptics.success();
		const completion = markVisitComplete(now);
		// A write of its own: it must not be lost when the app ends before the completion's answer.
		if (hasClock) timer.stopTimer(now);
		const { closesJob, makesInvoice } = choice ? follows[choice] : {};
		if ((!closesJob && !makesInvoice) || !(await completion)) return;
		if (!closesJob) return makeInvoice(InvoiceOrigin.VISIT_CLOSE_MOBILE);
		await closing.handleCloseJobSheetOpen({
			// Whoever does something else by now isn't disturbed: the job stays open.
			mayAsk: () => navigation.isFocused(),
			onClosed: () => (makesInvoice ? makeInvoice(InvoiceOrigin.JOB_CLOSE_MOBILE) : undefined),
		});
	}

	const decide = () => (choices.length > 0 ? choiceSheet.current?.open() : void complete());
	return {
		askAndComplete: () => (forms.length > 0 ? formPrompt.current?.open() : decide()),
		reopen: markVisitUncomplete,
		isFollowing: closing.loading || isInvoicing,
		questions: (
			<>
				<JobFormIncomplete
					jobFormIncompleteRef={formPrompt}
					visit={visit}
					forms={forms}
					completeVisit={decide}
				/>
				<VisitActionsBottomSheet
					bottomSheetRef={choiceSheet}
					visitActions={choices}
					onChoose={complete}
				/>
				{closing.closeJobSheet}
			</>
		),
	};
}
