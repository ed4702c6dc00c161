import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useRef } from "react";
import { useCloseJobWorker } from "@/features/Job/forScreens";
import { useVisitWithWaitingForms } from "@/features/JobForm";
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
import { UnfinishedChoice, VisitActionsBottomSheet } from "../VisitActionsBottomSheet";

interface CompleteVisit {
	/** Asks about incomplete forms and about what follows, if needed, and then completes the visit. */
	askAndComplete: () => void;
	reopen: () => void;
	/** The job is being closed or the invoice is being made. */
	isFollowing: boolean;
	questions: ReactNode;
}

/** Completes a visit and carries out what the user chose to follow. */
export function useCompleteVisit(visit: Visit, timer: VisitTimer): CompleteVisit {
	const navigation = useNavigation();
	const hasClock = useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	const { markVisitComplete, markVisitUncomplete } = useVisitCompletion(visit);
	const closing = useCloseJobWorker(visit.job?.id ?? "");
	const formPrompt = useRef<ContentOverlayHandle>(null);
	const choiceSheet = useRef<BottomSheetHandle>(null);
	const { left, isWanted, write, carryOut } = useUnfinishedChoice(visit);
	const [makeInvoice, isInvoicing] = useGenerateInvoiceFromVisit(visit, () => write(undefined));
	const choices = getCompletionChoices(visit, useVisitPermissions());
	const forms = getIncompleteForms(useVisitWithWaitingForms(visit));

	async function complete(choice?: VisitActionUponComplete) {
		const now = correctedNow();
		haptics.success();
		const completion = markVisitComplete(now);
		// A separate write, so that it isn't lost if the app ends before the completion's answer.
		if (hasClock) timer.stopTimer(now);
		if (!choice || !needsService(choice)) return write(undefined);
		await carryOut(choice, async () => {
			if ((await completion) && isWanted(choice)) await follow(choice);
		});
	}

	async function follow(choice: VisitActionUponComplete): Promise<void> {
		const { closesJob, makesInvoice } = choiceEffects[choice];
		if (!closesJob) return makeInvoice(InvoiceOrigin.VISIT_CLOSE_MOBILE);
		await closing.handleCloseJobSheetOpen({
			makesInvoice,
			// If the user has left the visit, no question is asked. The visit's screen shows later what is left.
			mayAsk() {
				write({ choice, hasOpenVisits: true });
				return navigation.isFocused();
			},
			onClosed() {
				if (!makesInvoice) return write(undefined);
				return carryOut(VisitActionUponComplete.INVOICE_NOW, () =>
					makeInvoice(InvoiceOrigin.JOB_CLOSE_MOBILE),
				);
			},
		});
	}

	/** The user's new choice after an earlier one wasn't finished, e.g. since the app ended or visits were added. */
	function decideAgain(choice: VisitActionUponComplete): void {
		if (needsService(choice)) void carryOut(choice, () => follow(choice));
		else write(undefined);
	}

	const decide = () => (choices.length > 0 ? choiceSheet.current?.open() : void complete());
	return {
		askAndComplete: () => (forms.length > 0 ? formPrompt.current?.open() : decide()),
		reopen() {
			write(undefined);
			markVisitUncomplete();
		},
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
				{left ? <UnfinishedChoice left={left} onChoose={decideAgain} /> : null}
				{closing.closeJobSheet}
			</>
		),
	};
}
