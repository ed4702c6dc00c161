import { useIntl } from "react-intl";
import { useFormattedDate } from "@/hooks/useAccountFormats";
import { alerts } from "@/platform/alerts";
import type { ChangedAnswer, SubmissionRequest } from "@/providers/FormSubmissionQueue";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

/** Types of questions whose answer can combine both users' texts. */
const TEXTS = /^text/;

/** Formats an answer as text. */
export function useTellAnswer() {
	const { formatMessage, formatList, locale } = useIntl();
	const formatDate = useFormattedDate();
	return (name: string, answer: unknown): string => {
		// Answers stored on the phone hold dates as strings.
		const value = answer && name.startsWith("datepicker:") ? new Date(answer as string) : answer;
		if (value instanceof Date) return formatDate(value, "accountFormat", locale);
		if (Array.isArray(value) && value.length > 0) return formatList(value.map(String));
		if (typeof value === "boolean") return formatMessage(value ? messages.yes : messages.no);
		if (typeof value === "string" && value) return `“${value}”`;
		if (typeof value === "number") return String(value);
		return formatMessage(messages.nothing);
	};
}

/**
 * Shows the user what a colleague has answered meanwhile, beside the user's own answer. Resolves with the chosen
 * answer, or with undefined if the colleague's stays.
 */
export function useAskAboutAnswer() {
	const { formatMessage } = useIntl();
	const tell = useTellAnswer();

	const ask = (request: SubmissionRequest, { name, question, theirs, by }: ChangedAnswer) =>
		new Promise<unknown>((resolve) => {
			const mine = request.variables.values[name];
			const isFile = /^(attachments|signature):/.test(name);
			const canJoin = TEXTS.test(name) && Boolean(theirs) && Boolean(mine);
			const { name: form } = request.optimisticResponse.data.submission.form;
			alerts.alert(
				formatMessage(messages.changedTitle, { question: question || form }),
				[
					[form, request.metadata.visit.job?.title].filter(Boolean).join(", "),
					isFile
						? formatMessage(messages.changedFile)
						: [
								by
									? formatMessage(messages.theirs, { by, answer: tell(name, theirs) })
									: formatMessage(messages.now, { answer: tell(name, theirs) }),
								formatMessage(messages.mine, { answer: tell(name, mine) }),
							].join("\n"),
				].join("\n\n"),
				[
					{ text: formatMessage(messages.keepTheirs), onPress: () => resolve(undefined) },
					{ text: formatMessage(messages.useMine), onPress: () => resolve(mine) },
					...(canJoin
						? [
								{
									text: formatMessage(messages.keepBoth),
									onPress: () => resolve(`${theirs}\n${mine}`),
								},
							]
						: []),
				],
			);
		});
	return useLatest(ask);
}
