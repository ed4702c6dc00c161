import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { type ParamsOf, pressBack, useParams } from "@/navigation/routes";
import { FormMask, IconButton } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { useVisitFormSubmissionQuery } from "../../hooks/useVisitFormSubmissionQuery";
import { messages } from "./messages";
import { VisitFormEdit } from "./VisitFormEdit";

const nowhere = { id: "" };

/** One form of a visit, to fill in. What was fetched ahead opens at once, without a network too. */
export function VisitFormEditLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const params: Partial<ParamsOf<"VisitSubmissionEdit">> = useParams("VisitSubmissionEdit");
	const { formId = "", visit = nowhere } = params ?? {};
	const { submission, error, refetch } = useVisitFormSubmissionQuery({
		formId,
		visitId: visit.id,
	});

	const title = submission?.form.name || formatMessage(messages.editJobForm);
	const back = formatMessage(messages.back);
	const header = useBuildHeaderOptions({
		overrides: useMemo(
			() => ({
				title,
				headerLeft: () => (
					<IconButton
						name="cross"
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

	// Without a network the app says so by itself, and the form is there all the same.
	const isToldElsewhere = submission && isNetworkFailure(error);
	return (
		<>
			<ErrorBanner error={isToldElsewhere ? undefined : error} onRetry={refetch} />
			{submission ? <VisitFormEdit formSubmission={submission} visit={visit} /> : null}
			{submission || error ? null : <FormMask />}
		</>
	);
}
