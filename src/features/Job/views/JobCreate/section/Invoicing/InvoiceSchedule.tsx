/*
 * Draws the choices of how and when a recurring job is invoiced, with a summary of dates below
 * them if there is one. Nothing here holds state: the selects show the values they are given and
 * report a choice through callbacks, so the caller has to store it and pass it back. The invoicing
 * type also decides which schedules can be chosen.
 */
import { useIntl } from "react-intl";
import type { DateSummaryValues } from "@/components/RecurringScheduler";
import { BillingFrequencyEnum, BillingStrategy } from "@/graphql/enums";
import { Content, Option, Select } from "@/tessaline";
import { DateSummary } from "../../../../components/DateSummary";
import { messages } from "./messages";

interface InvoiceTypeSelectProps {
	invoicingType: BillingStrategy;
	onChange: (type: BillingStrategy) => void;
}

/**
 * The cast in onChange holds because the options carry only members of BillingStrategy. An option
 * with another value would reach the form unchecked.
 */
export function InvoiceTypeSelect({ invoicingType, onChange }: InvoiceTypeSelectProps) {
	const { formatMessage } = useIntl();
	return (
		<Select
			label={formatMessage(messages.howToInvoice)}
			value={invoicingType}
			onChange={(type) => onChange(type as BillingStrategy)}
		>
			<Option value={BillingStrategy.VISIT_BASED}>{formatMessage(messages.eachVisit)}</Option>
			<Option value={BillingStrategy.FIXED_PRICE}>{formatMessage(messages.onePrice)}</Option>
		</Select>
	);
}

interface InvoicePeriodSelectProps {
	invoicingType: BillingStrategy;
	/**
	 * Must be one of the options offered for invoicingType. PER_VISIT together with FIXED_PRICE
	 * would leave the select with a value that has no option.
	 */
	invoicingSchedule: BillingFrequencyEnum;
	onChange: (schedule: BillingFrequencyEnum) => void;
}

export function InvoicePeriodSelect({
	invoicingType,
	invoicingSchedule,
	onChange,
}: InvoicePeriodSelectProps) {
	const { formatMessage } = useIntl();
	// PER_VISIT is offered for every type but FIXED_PRICE, so a fixed price leaves three options
	// and a visit-based one has four.
	const { PERIODIC, PER_VISIT, ON_COMPLETION, NEVER } = BillingFrequencyEnum;
	return (
		<Select
			name="invoicingSchedule"
			label={formatMessage(messages.whenToInvoice)}
			accessibilityLabel={formatMessage(messages.whenToInvoiceA11yLabel)}
			value={invoicingSchedule}
			onChange={(schedule) => onChange(schedule as BillingFrequencyEnum)}
		>
			<Option value={PERIODIC}>{formatMessage(messages.lastDayOfMonth)}</Option>
			{invoicingType === BillingStrategy.FIXED_PRICE ? null : (
				<Option value={PER_VISIT}>{formatMessage(messages.afterEachVisit)}</Option>
			)}
			<Option value={ON_COMPLETION}>{formatMessage(messages.onJobClose)}</Option>
			<Option value={NEVER}>{formatMessage(messages.noReminders)}</Option>
		</Select>
	);
}

interface InvoiceScheduleProps {
	invoicingType: BillingStrategy;
	invoicingSchedule: BillingFrequencyEnum;
	/**
	 * Without it, no summary is drawn.
	 */
	invoiceSummary?: DateSummaryValues;
	/**
	 * Gets only the new type. The caller must also replace a PER_VISIT schedule when the type
	 * becomes FIXED_PRICE, since nothing here does.
	 */
	onChangeStrategy: (type: BillingStrategy) => void;
	onChangeFrequency: (schedule: BillingFrequencyEnum) => void;
}

/** The pricing of a recurring job, and when the user is reminded to invoice it. */
export function InvoiceSchedule({
	invoicingType,
	invoicingSchedule,
	invoiceSummary,
	onChangeStrategy,
	onChangeFrequency,
}: InvoiceScheduleProps) {
	const { formatMessage } = useIntl();
	return (
		<Content childSpacing="small">
			<InvoiceTypeSelect invoicingType={invoicingType} onChange={onChangeStrategy} />
			<InvoicePeriodSelect
				invoicingType={invoicingType}
				invoicingSchedule={invoicingSchedule}
				onChange={onChangeFrequency}
			/>
			{invoiceSummary ? (
				<DateSummary title={formatMessage(messages.invoiceSummary)} {...invoiceSummary} />
			) : null}
		</Content>
	);
}
