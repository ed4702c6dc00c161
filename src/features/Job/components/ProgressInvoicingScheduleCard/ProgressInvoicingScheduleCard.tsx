import { Fragment, memo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ActionItem, Banner, buildThemedStyles, Card, Divider, Text } from "@/tessaline";
import { roundParts } from "@/utils/workObjectAmounts";
import type { Job } from "../../hooks";
import { useGenerateInvoiceFromJob } from "../../hooks/useGenerateInvoiceFromJob";
import { useProgressInvoicingScheduleErrorModal } from "../../hooks/useProgressInvoicingScheduleErrorModal";
import { getScheduleValidationState } from "../../utils/progressInvoicing";
import { messages } from "./messages";
import { ScheduledInvoiceRow } from "./ScheduledInvoiceRow";

interface ProgressInvoicingScheduleCardProps {
	progressInvoicingSchedule: NonNullable<Job["progressInvoicingSchedule"]>;
	job: Job;
	/** The client could be offered a loan, which pays for the whole job at once. */
	isWisetackEligible?: boolean;
}

/** The job's instalments, each with its invoice or the button to create it. */
export const ProgressInvoicingScheduleCard = memo(function ProgressInvoicingScheduleCard({
	progressInvoicingSchedule: schedule,
	job,
	isWisetackEligible = false,
}: ProgressInvoicingScheduleCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { generateInvoiceFromJob, loading, billedScheduledInvoiceId } = useGenerateInvoiceFromJob(
		job.id,
	);
	const { showErrorModal } = useProgressInvoicingScheduleErrorModal();
	const scheduledInvoices = schedule.scheduledInvoices.nodes;
	const roundedAmounts = roundParts(scheduledInvoices.map(({ amount }) => amount));
	const { isJobTotalInvalid, isInvalidSchedule, isScheduleTooLow } = getScheduleValidationState(
		schedule,
		scheduledInvoices,
		job,
	);
	const doesScheduleDifferFromTotal = isInvalidSchedule || isScheduleTooLow;
	const hasBanner = isWisetackEligible || isJobTotalInvalid || doesScheduleDifferFromTotal;
	const billScheduledInvoice = (id: string) => {
		if (isJobTotalInvalid) {
			showErrorModal("jobTotalInvalid");
			return;
		}
		void generateInvoiceFromJob(job, id);
	};
	return (
		<View
			accessibilityLabel={formatMessage(messages.cardAccessibilityLabel)}
			importantForAccessibility="no"
		>
			<Card testID="progressInvoicingScheduleCard">
				<ActionItem title={formatMessage(messages.cardTitle)} />
				{isWisetackEligible ? (
					<Banner type="notice">{formatMessage(messages.wisetackFinancingScheduleRemoval)}</Banner>
				) : null}
				{isJobTotalInvalid ? (
					<Banner type="error">
						<Warning
							emphasizedText={formatMessage(messages.jobTotalInvalidBannerBold)}
							text={formatMessage(messages.jobTotalInvalidBannerDescription)}
						/>
					</Banner>
				) : null}
				{doesScheduleDifferFromTotal ? (
					<Banner type="warning">
						<Warning
							emphasizedText={formatMessage(messages.bannerDescriptionBold)}
							text={formatMessage(messages.bannerDescription)}
						/>
					</Banner>
				) : null}
				<View style={[styles.rows, hasBanner && styles.belowBanner]}>
					{scheduledInvoices.map((scheduledInvoice, index) => (
						<Fragment key={scheduledInvoice.id}>
							{index > 0 ? <Divider /> : null}
							<ScheduledInvoiceRow
								scheduledInvoice={scheduledInvoice}
								// An existing invoice may have been changed, so its own total is shown.
								total={
									scheduledInvoice.invoice?.amounts?.total ??
									roundedAmounts[index] ??
									scheduledInvoice.amount
								}
								isPercent={schedule.mode === "percent"}
								isLoading={loading && billedScheduledInvoiceId === scheduledInvoice.id}
								isDisabled={loading && billedScheduledInvoiceId !== scheduledInvoice.id}
								onCreateInvoice={() => billScheduledInvoice(scheduledInvoice.id)}
							/>
						</Fragment>
					))}
				</View>
			</Card>
		</View>
	);
});

const Warning = ({ emphasizedText, text }: { emphasizedText: string; text: string }) => (
	<Text>
		<Text emphasis="strong">{emphasizedText}</Text> {text}
	</Text>
);

const useStyles = buildThemedStyles((tokens) => ({
	rows: {
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
		gap: tokens["space-base"],
	},
	belowBanner: { paddingTop: tokens["space-base"] },
}));
