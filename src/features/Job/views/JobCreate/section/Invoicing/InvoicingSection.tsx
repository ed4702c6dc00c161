/*
 * Lets the user set the invoicing of a job, which is kept in two separate form fields: one for
 * recurring jobs and one for the others. The isRecurring flag picks the field that is shown and
 * edited, and the other keeps its value. An edit writes a whole new object, spread from the
 * current one, so that the properties it doesn't touch survive.
 */
import { memo } from "react";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import type { DateSummaryValues } from "@/components/RecurringScheduler";
import { BillingFrequencyEnum, BillingStrategy } from "@/graphql/enums";
import { Card, Content, Switch, Text } from "@/tessaline";
import { JobField, useWatchJob } from "../../formState";
import { InvoiceSchedule } from "./InvoiceSchedule";
import { messages } from "./messages";

interface InvoicingSectionProps {
	/**
	 * Shown for recurring jobs only. memo compares it by reference, so a new object on each render
	 * of the parent makes the section render again.
	 */
	invoiceSummary?: DateSummaryValues;
	isRecurring: boolean;
}

/** How the job will be invoiced. A recurring job has more options. */
export const InvoicingSection = memo(function InvoicingSection({
	invoiceSummary,
	isRecurring,
}: InvoicingSectionProps) {
	const title = useIntl().formatMessage(messages.invoicingHeading);
	return (
		<ContentSection title={title} includeTopSpacing={false}>
			<Card>
				{isRecurring ? (
					<RecurringJobInvoicing invoiceSummary={invoiceSummary} />
				) : (
					<OneOffJobInvoicing />
				)}
			</Card>
		</ContentSection>
	);
});

/** A fixed price can't be billed after each visit, and is billed monthly instead. */
function getSupportedSchedule(
	invoicingType: BillingStrategy,
	schedule: BillingFrequencyEnum,
): BillingFrequencyEnum {
	// The replaced schedule isn't remembered: going from VISIT_BASED with PER_VISIT to FIXED_PRICE
	// and back ends with PERIODIC.
	const isUnsupported =
		invoicingType === BillingStrategy.FIXED_PRICE && schedule === BillingFrequencyEnum.PER_VISIT;
	return isUnsupported ? BillingFrequencyEnum.PERIODIC : schedule;
}

function RecurringJobInvoicing({ invoiceSummary }: Pick<InvoicingSectionProps, "invoiceSummary">) {
	return (
		<JobField
			name="invoicingRecurring"
			render={({ field: { value, onChange } }) => (
				<InvoiceSchedule
					{...value}
					invoiceSummary={invoiceSummary}
					onChangeStrategy={(invoicingType) => {
						// Type and schedule go out in one onChange. Two calls would both spread
						// the same old value, and the second would undo the first.
						const invoicingSchedule = getSupportedSchedule(invoicingType, value.invoicingSchedule);
						onChange({ ...value, invoicingType, invoicingSchedule });
					}}
					onChangeFrequency={(invoicingSchedule) => onChange({ ...value, invoicingSchedule })}
				/>
			)}
		/>
	);
}

/**
 * The switch stands for a schedule: on is stored as ON_COMPLETION, off as NEVER.
 */
function OneOffJobInvoicing() {
	const { formatMessage } = useIntl();
	const { NEVER, ON_COMPLETION } = BillingFrequencyEnum;
	const [startDates, scheduleLater] = useWatchJob({ name: ["startDates", "scheduleLater"] });
	// A job to be scheduled later counts as one visit, even if startDates still holds three days
	// chosen before. The note on the price appears from two days up.
	const dayCount = scheduleLater ? 1 : startDates.length;
	return (
		<JobField
			name="invoicingOneOff"
			render={({ field: { value, onChange } }) => (
				<Content spacing="base">
					<Switch
						label={formatMessage(messages.invoiceOnCloseJob)}
						value={value.invoicingSchedule !== NEVER}
						onValueChange={(isOn) =>
							onChange({ ...value, invoicingSchedule: isOn ? ON_COMPLETION : NEVER })
						}
					/>
					{dayCount > 1 ? (
						<Text variation="subdued">
							{formatMessage(messages.onePriceForDays, { count: dayCount })}
						</Text>
					) : null}
				</Content>
			)}
		/>
	);
}
