import { addDays, startOfDay } from "date-fns";
import { useIntl } from "react-intl";
import { CreationOptionsMenu } from "@/components/CreationOptionsMenu";
import { ClientTrackingOrigin } from "@/graphql/enums";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { usePrepareSample } from "@/hooks/useSampleData";
import { useClientAndPropertySelect } from "@/modules/SelectClientAndProperty";
import { toPresentableDate } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { useWriteJob } from "../../formState";
import { messages } from "./messages";

export interface CreationOptionsProps {
	/** The account has no job yet, and the form was opened without a client, quote or request. */
	showPrefill: boolean;
	setIsPrefilling: (isPrefilling: boolean) => void;
}

/** Offers a sample to the user who creates the account's first job. */
export function CreationOptions({ showPrefill, setIsPrefilling }: CreationOptionsProps) {
	const { formatMessage } = useIntl();
	const setField = useWriteJob();
	const { timeZoneName } = useAccountDateInfo();
	const { setSelectedClientById, setSelectedPropertyById } = useClientAndPropertySelect();
	const prepareSample = usePrepareSample(
		ClientTrackingOrigin.JOB_PREFILL_MOBILE,
		async ({ client, lineItems }) => {
			const tomorrow = addDays(startOfDay(toPresentableDate(timeZoneName)(correctedNow())), 1);
			setField("lineItems", lineItems.slice(0, 2));
			setField("instructions", formatMessage(messages.jobInstructions));
			setField("jobTitle", formatMessage(messages.jobTitle, { name: client?.name ?? "" }));
			setField("startAt", tomorrow);
			setField("startDates", [tomorrow]);
			if (client?.id) await setSelectedClientById(client.id);
			if (client?.property.id) await setSelectedPropertyById(client.property.id);
		},
	);
	return (
		<CreationOptionsMenu
			showPrefill={showPrefill}
			object="jobs"
			heading={messages.overlayTitle}
			sample={[messages.seeAnExampleTitle, messages.seeAnExampleParagraph]}
			blank={[messages.tryItYourselfTitle, messages.tryItYourselfParagraph]}
			preparingText={messages.activityIndicatorMessage}
			prepareSample={prepareSample}
			onPrefill={() => setIsPrefilling(true)}
		/>
	);
}
