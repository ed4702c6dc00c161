import { useIntl } from "react-intl";
import { useFormattedDate } from "@/hooks/useAccountFormats";
import { alerts } from "@/platform/alerts";
import type { ChangedAnswer, SubmissionRequest } from "@/providers/FormSubmissionQueue";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

/** Kinds of answers in which two people's words have room. */
const TEXTS = /^text/;

/** Says an answer in words. */
export function useTellAnswer() {
	const { formatMessage, formatList, locale } = useIntl();
	const formatDate = useFormattedDate();
	return (name: string, answer: unknown): string => {
		// What is kept on the phone knows no dates.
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
 * Shows the writer of a form what somebody else has answered meanwhile, beside his own answer, and resolves
 * with the one that counts; with nothing when the other one stays.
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
