import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import type { ChangedAnswer, SubmissionRequest } from "@/providers/FormSubmissionQueue";
import { isFileQuestion } from "../utils/fileQuestions";
import { messages } from "./messages";
import { useFormatAnswer } from "./useFormatAnswer";

/**
 * Shows the user what a colleague has answered meanwhile, beside the user's own answer. Resolves with the chosen
 * answer, or with undefined if the colleague's stays.
 */
export function useResolveAnswerConflict() {
	const { formatMessage } = useIntl();
	const formatAnswer = useFormatAnswer();

	function describeAnswers(
		{ name, theirs: theirAnswer, by: theirName }: ChangedAnswer,
		ownAnswer: unknown,
	): string {
		if (isFileQuestion(name)) return formatMessage(messages.changedFile);
		const theirText = formatAnswer(name, theirAnswer);
		return [
			theirName
				? formatMessage(messages.theirs, { by: theirName, answer: theirText })
				: formatMessage(messages.now, { answer: theirText }),
			formatMessage(messages.mine, { answer: formatAnswer(name, ownAnswer) }),
		].join("\n");
	}

	return (request: SubmissionRequest, changedAnswer: ChangedAnswer) =>
		new Promise<unknown>((resolve) => {
			const { name, question, theirs: theirAnswer } = changedAnswer;
			const ownAnswer = request.variables.values[name];
			const formName = request.optimisticResponse.data.submission.form.name;
			const jobTitle = request.metadata.visit.job?.title;
			const origin = [formName, jobTitle].filter(Boolean).join(", ");
			const buttons = [
				{ text: formatMessage(messages.keepTheirs), onPress: () => resolve(undefined) },
				{ text: formatMessage(messages.useMine), onPress: () => resolve(ownAnswer) },
			];
			const isText = name.startsWith("text");
			if (isText && theirAnswer && ownAnswer)
				buttons.push({
					text: formatMessage(messages.keepBoth),
					onPress: () => resolve(`${theirAnswer}\n${ownAnswer}`),
				});
			alerts.alert(
				formatMessage(messages.changedTitle, { question: question || formName }),
				`${origin}\n\n${describeAnswers(changedAnswer, ownAnswer)}`,
				buttons,
			);
		});
}
