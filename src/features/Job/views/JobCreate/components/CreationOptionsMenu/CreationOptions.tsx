import { addDays, startOfDay } from "date-fns";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { CreationOptionsMenu } from "@/components/CreationOptionsMenu";
import { ClientTrackingOrigin } from "@/graphql/enums";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { useClientLazyQuery } from "@/hooks/useClientQuery";
import { useSampleData } from "@/hooks/useSampleData";
import { useClientAndPropertySelect } from "@/modules/SelectClientAndProperty";
import { toPresentableDate } from "@/utils/format";
import type { JobCreateFormState } from "../../formState";
import { messages } from "./messages";

export interface CreationOptionsProps {
	/** The account has no job yet, and the person began from nothing. */
	showPrefill: boolean;
	setIsPrefilling: (isPrefilling: boolean) => void;
}

/** Makes a sample job for the owner ready, and answers what writes it into the form. */
function usePrefillForm() {
	const { formatMessage } = useIntl();
	const { setValue } = useFormContext<JobCreateFormState>();
	const { timeZoneName } = useAccountDateInfo();
	const { awaitableFetchClient } = useClientLazyQuery();
	const { setSelectedClientById, setSelectedPropertyById } = useClientAndPropertySelect();
	const getSampleData = useSampleData({
		includeClient: true,
		includeLineItems: true,
		trackingOrigin: ClientTrackingOrigin.JOB_PREFILL_MOBILE,
	});
	return async () => {
		const sample = await getSampleData();
		if (!sample) return undefined;
		const { client, lineItems = [] } = sample;
		// Then the phone has him, and the form gets him in one go with the rest.
		if (client?.id) await awaitableFetchClient(client.id);
		const write = <Name extends keyof JobCreateFormState>(
			name: Name,
			value: JobCreateFormState[Name],
		) => setValue(name, value as never, { shouldDirty: true });
		return async () => {
			const tomorrow = addDays(startOfDay(toPresentableDate(timeZoneName)(new Date())), 1);
			write("lineItems", lineItems.slice(0, 2));
			write("instructions", formatMessage(messages.jobInstructions));
			write("jobTitle", formatMessage(messages.jobTitle, { name: client?.name ?? "" }));
			write("startAt", tomorrow);
			write("startDates", [tomorrow]);
			if (client?.id) await setSelectedClientById(client.id);
			if (client?.property.id) await setSelectedPropertyById(client.property.id);
		};
	};
}

/** Offers a sample to whoever makes the account's first job. */
export function CreationOptions({ showPrefill, setIsPrefilling }: CreationOptionsProps) {
	const { formatMessage } = useIntl();
	return (
		<CreationOptionsMenu
			showPrefill={showPrefill}
			object="jobs"
			heading={formatMessage(messages.overlayTitle)}
			sample={{
				heading: formatMessage(messages.seeAnExampleTitle),
				description: formatMessage(messages.seeAnExampleParagraph),
			}}
			blank={{
				heading: formatMessage(messages.tryItYourselfTitle),
				description: formatMessage(messages.tryItYourselfParagraph),
			}}
			waiting={formatMessage(messages.activityIndicatorMessage)}
			prepareSample={usePrefillForm()}
			onPrefill={() => setIsPrefilling(true)}
		/>
	);
}
