import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { pressBack, useParams } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useVisitFormSubmissionQuery } from "../../hooks/useVisitFormSubmissionQuery";
import { JobFormView } from "./JobFormView";
import { messages } from "./messages";

export function JobFormViewLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { formId, visit } = useParams("JobFormView");
	const { submission, ...query } = useVisitFormSubmissionQuery({ formId, visitId: visit.id });
	const jobFormName = submission?.form.name ?? "";
	const title = formatMessage(messages.pageTitle, { jobFormName });
	const back = formatMessage(messages.back);
	const header = useBuildHeaderOptions({
		overrides: useMemo(
			() => ({
				title,
				headerLeft: () => (
					<IconButton
						name="arrowLeft"
						color="heading"
						accessibilityLabel={back}
						onPress={() => pressBack()}
					/>
				),
			}),
			[title, back],
		),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	return <JobFormView {...query} formSubmission={submission} visit={visit} />;
}
