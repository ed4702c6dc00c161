import type { RefObject } from "react";
import type { useInlineClientCreate } from "@/features/Client";
import { useFormattedTime, useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import type { FormAttempts } from "@/hooks/useSaveOnce";
import { useUpdateCopiedLines } from "@/hooks/useUpdateCopiedLines";
import { writeDraftNow } from "@/providers/LocalCache";
import type { FormHandle } from "@/tessaline";
import { recordEvent, SAVED_JOB } from "@/utils/analytics";
import { profileFlow, startProfilingFlow } from "@/utils/profiling";
import type { CreatedJob, JobCreateFormState, JobLineItem } from "./formState";
import { planVisits } from "./planVisits";
import { prepareFormDataForAmplitudeEvent } from "./savedJobEvent";
import { createSubmitData } from "./submitData";
import { type JobSource, type SavedJob, useJobCreate } from "./useJobCreate";

interface SaveNewJobOptions {
	formRef: RefObject<FormHandle<JobCreateFormState> | null>;
	attempts: FormAttempts;
	source: JobSource;
	/** Fetches the current line items of the quote or request. */
	fetchLineItems?: () => Promise<JobLineItem[] | undefined>;
	/** Asks the user if the quote's total has changed. Returns whether it had: it may change again. */
	confirmTotal: () => Promise<boolean>;
	createInlineClient: ReturnType<typeof useInlineClientCreate>["createTypedClient"];
}

/** Saves the form for a new job: confirms its prices, creates a client who was typed, and then the job with its visits. */
export function useSaveNewJob({
	formRef,
	attempts,
	source,
	fetchLineItems,
	confirmTotal,
	createInlineClient,
}: SaveNewJobOptions) {
	const formatTime = useFormattedTime();
	const { timeZone } = useTimezoneAndCurrencyData();
	const createdJobField = {
		read: () => formRef.current?.getValues("createdJob"),
		write(createdJob?: CreatedJob) {
			formRef.current?.setValue("createdJob", createdJob);
			writeDraftNow();
		},
	};
	const { saveJob, isCheckingDraft } = useJobCreate(attempts, createdJobField, source);
	const updateCopiedLines = useUpdateCopiedLines(formRef, fetchLineItems);

	/** The quote may change again while the user reads the question about its total. */
	async function updateAndConfirmPrices(): Promise<void> {
		let wasUserAsked = true;
		while (wasUserAsked) {
			await updateCopiedLines();
			wasUserAsked = await confirmTotal();
		}
	}

	async function createTypedClient(values: JobCreateFormState): Promise<void> {
		if (values.selectedClient || values.createdPropertyId) return;
		const { clientProperties } = await createInlineClient(values.customFields);
		formRef.current?.setValue("createdPropertyId", clientProperties.nodes[0]?.id);
	}

	async function sendJob(values: JobCreateFormState): Promise<SavedJob> {
		const input = createSubmitData(values, (time) => formatTime(time));
		const visits = planVisits(values, timeZone);
		const hasSeveralVisits = visits && visits.length > 1;
		profileFlow(
			"JOB_SAVE",
			hasSeveralVisits ? "submit_complex_build_visits_complete" : "submitting",
		);
		const savedJob = await saveJob({ input, visits });
		profileFlow("JOB_SAVE", hasSeveralVisits ? "submit_complex_complete" : "submit_complete");
		return savedJob;
	}

	function trackSavedJob(): void {
		if (!formRef.current) return;
		recordEvent({
			name: SAVED_JOB,
			customAttributes: prepareFormDataForAmplitudeEvent(formRef.current, true),
			sendToAmplitude: true,
		});
	}

	async function saveNewJob(submittedValues: JobCreateFormState): Promise<SavedJob> {
		startProfilingFlow("JOB_SAVE");
		await updateAndConfirmPrices();
		const values = formRef.current?.getValues() ?? submittedValues;
		await createTypedClient(values);
		// `values` was copied before the client was created.
		const createdPropertyId = formRef.current?.getValues("createdPropertyId");
		const savedJob = await sendJob({ ...values, createdPropertyId });
		trackSavedJob();
		return savedJob;
	}

	return { saveNewJob, isCheckingDraft };
}
