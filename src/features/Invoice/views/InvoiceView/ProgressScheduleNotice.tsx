import { useIntl } from "react-intl";
import { JOB_VIEW_ROUTE, open } from "@/navigation/routes";
import { Banner, Link, Text } from "@/tessaline";
import { messages } from "./messages";

/** Tells that an instalment's amounts come from its job's payment schedule. */
export function ProgressScheduleNotice({ job }: { job: { id: string; jobNumber: number } }) {
	const { formatMessage } = useIntl();
	return (
		<Banner type="notice">
			<Text>
				{formatMessage(messages.progressScheduleBannerTextBefore)}
				<Link onPress={() => open(JOB_VIEW_ROUTE, { jobId: job.id })}>
					{formatMessage(messages.progressScheduleBannerLinkText, { jobNumber: job.jobNumber })}
				</Link>
				{formatMessage(messages.progressScheduleBannerTextAfter)}
			</Text>
		</Banner>
	);
}
