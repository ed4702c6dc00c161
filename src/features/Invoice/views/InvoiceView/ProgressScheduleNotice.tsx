import { useIntl } from "react-intl";
import { JOB_VIEW_ROUTE, open } from "@/navigation/routes";
import { Banner, Text } from "@/tessaline";
import { messages } from "./messages";

/** An instalment's amounts come from its job's payment schedule. */
export function ProgressScheduleNotice({ job }: { job: { id: string; jobNumber: number } }) {
	const { formatMessage } = useIntl();
	const openJob = () => open(JOB_VIEW_ROUTE, { jobId: job.id });
	const link = formatMessage(messages.progressScheduleBannerLinkText, {
		jobNumber: job.jobNumber,
	});
	return (
		<Banner type="notice" action={{ label: link, onPress: openJob }}>
			<Text>
				{formatMessage(messages.progressScheduleBannerTextBefore)}
				{link}
				{formatMessage(messages.progressScheduleBannerTextAfter)}
			</Text>
		</Banner>
	);
}
