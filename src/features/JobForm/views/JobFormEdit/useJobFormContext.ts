import { useMemo } from "react";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import type { FormValues } from "@/providers/FormSubmissionQueue";
import type { TessalineFormContextValue } from "@/tessaline";
import { mergeListChanges } from "@/utils/mergeListChanges";
import { useJobFormDraft } from "../../hooks/useJobFormDraft";

type Ticks = readonly string[];

/** A colleague's ticks show up beside those that aren't saved yet. A question that is new in the form has none yet. */
const mergeTicks = (currentTicks: Ticks = [], previousTicks: Ticks = [], newTicks: Ticks = []) =>
	mergeListChanges(newTicks, previousTicks, currentTicks);

/** What the design system's form uses for a job form: its draft, the question before leaving, and merged ticks. */
export const useJobFormContext = (answers: FormValues): TessalineFormContextValue =>
	useMemo(() => {
		const tickQuestions = Object.keys(answers).filter((name) => Array.isArray(answers[name]));
		return {
			useConfirmBeforeBack,
			useInternalFormLocalCache: useJobFormDraft,
			mergeLists: Object.fromEntries(tickQuestions.map((name) => [name, mergeTicks])),
		};
	}, [answers]);
