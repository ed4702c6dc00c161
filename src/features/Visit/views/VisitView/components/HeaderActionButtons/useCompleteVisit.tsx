import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { useCloseJobWorker } from "@/features/Job/forScreens";
import { useVisitWithQueuedForms } from "@/features/JobForm";
import { InvoiceOrigin, VisitActionUponComplete } from "@/graphql/enums";
import { haptics } from "@/platform/haptics";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import type { BottomSheetHandle, ContentOverlayHandle } from "@/tessaline";
import { correctedNow } from "@/utils/network";
import {
	useGenerateInvoiceFromVisit,
	useUnfinishedChoice,
	useVisitCompletion,
	useVisitPermissions,
	type Visit,
	type VisitTimer,
} from "../../../../hooks";
import {
	choiceEffects,
	getCompletionChoices,
	needsService,
} from "../../../../utils/completionChoices";
import { getIncompleteForms } from "../../../../utils/incompleteForms";
import { JobFormIncomplete } from "../JobFormIncomplete";
import { UnfinishedChoiceBanner, VisitActionsBottomSheet } from "../VisitActionsBottomSheet";

/** Completes a visit and carries out what the user chose to follow. */
export function useCompleteVisit(visit: Visit, timer: VisitTimer) {
	const navigation = useNavigation();
	const hasClockInCard = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const permissions = useVisitPermissions();
	const visitWithQueuedForms = useVisitWithQueuedForms(visit);
	const { markVisitComplete, markVisitUncomplete } = useVisitCompletion(visit);
	const jobClosing = useCloseJobWorker(visit.job?.id ?? "");
	const incompleteFormsRef = useRef<ContentOverlayHandle>(null);
	const choiceSheetRef = useRef<BottomSheetHandle>(null);
	const { unfinishedChoice, isCurrentChoice, storeChoice, removeChoice, storeChoiceDuring } =
		useUnfinishedChoice(visit);
	const [createInvoice, isCreatingInvoice] = useGenerateInvoiceFromVisit(visit, removeChoice);
	const choices = getCompletionChoices(visit, permissions);
	const incompleteForms = getIncompleteForms(visitWithQueuedForms);

	async function completeVisit(choice?: VisitActionUponComplete): Promise<void> {
		const now = correctedNow();
		haptics.success();
		const completionPromise = markVisitComplete(now);
		// A separate write, so that it isn't lost if the app ends before the completion's response.
		if (hasClockInCard) timer.stopTimer(now);
		if (!choice || !needsService(choice)) return removeChoice();
		await storeChoiceDuring(choice, async () => {
			const isCompleted = await completionPromise;
			if (isCompleted && isCurrentChoice(choice)) await carryOut(choice);
		});
	}

	async function carryOut(choice: VisitActionUponComplete): Promise<void> {
		const { closesJob, makesInvoice } = choiceEffects[choice];
		if (!closesJob) return createInvoice(InvoiceOrigin.VISIT_CLOSE_MOBILE);
		await jobClosing.handleCloseJobSheetOpen({
			makesInvoice,
			// If the user has left the visit, no question is asked. The visit's screen shows later what is left.
			mayAsk() {
				storeChoice({ choice, hasOpenVisits: true });
				return navigation.isFocused();
			},
			onClosed() {
				if (!makesInvoice) return removeChoice();
				return storeChoiceDuring(VisitActionUponComplete.INVOICE_NOW, () =>
					createInvoice(InvoiceOrigin.JOB_CLOSE_MOBILE),
				);
			},
		});
	}

	/** The user's new choice after an earlier one wasn't finished, e.g. since the app ended or visits were added. */
	function chooseAgain(choice: VisitActionUponComplete): void {
		if (needsService(choice)) void storeChoiceDuring(choice, () => carryOut(choice));
		else removeChoice();
	}

	function openChoicesOrComplete(): void {
		if (choices.length > 0) choiceSheetRef.current?.open();
		else void completeVisit();
	}

	return {
		/** Asks about incomplete forms and about what follows, if needed, and then completes the visit. */
		askAndComplete() {
			if (incompleteForms.length > 0) incompleteFormsRef.current?.open();
			else openChoicesOrComplete();
		},
		reopenVisit() {
			removeChoice();
			markVisitUncomplete();
		},
		isClosingJobOrInvoicing: jobClosing.loading || isCreatingInvoice,
		completionDialogs: (
			<>
				<JobFormIncomplete
					jobFormIncompleteRef={incompleteFormsRef}
					visit={visit}
					forms={incompleteForms}
					completeVisit={openChoicesOrComplete}
				/>
				<VisitActionsBottomSheet
					bottomSheetRef={choiceSheetRef}
					visitActions={choices}
					onChoose={completeVisit}
				/>
				{unfinishedChoice ? (
					<UnfinishedChoiceBanner unfinishedChoice={unfinishedChoice} onChoose={chooseAgain} />
				) : null}
				{jobClosing.closeJobSheet}
			</>
		),
	};
}
