import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { useDoubleSubmitGuard } from "@/hooks/useDoubleSubmitGuard";
import { readInput } from "@/hooks/useInternalFormLocalCache";
import { commonMessages } from "@/intl";
import { navigateBack, useParams } from "@/navigation/routes";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import { type ChoiceSet, MAX_OPTIONS, MIN_OPTIONS } from "./choiceSet";
import { messages } from "./messages";
import { NamingStepNavigationButton } from "./NamingStepNavigationButton";
import { QuoteCreateChoiceSet } from "./QuoteCreateChoiceSet";
import { type LimitError, QuoteReviewChoiceSet } from "./QuoteReviewChoiceSet";

const none: ChoiceSet = { name: "", options: [] };
const nothing = () => null;

/** Creates a set of options of which the client chooses one: first its name, then the options. */
export function QuoteChoiceSet() {
	const { formatMessage } = useIntl();
	const { onSave, initialFormValues = none, draftId, onBegin } = useParams("QuoteChoiceSet");
	const localCacheKey = draftId ? LocalCacheKeys.QUOTE_CHOICE_SET : LocalCacheKeys.INVALID;
	const draft = useLocalCache(localCacheKey, { id: draftId });
	// A restored draft that has options starts at the second step.
	const [isReviewing, setIsReviewing] = useState(() => {
		const kept = readInput(draft.applyFromLocalCache() ?? {}).changes as Partial<ChoiceSet>;
		return (kept.options ?? initialFormValues.options).length > 0;
	});
	const [limitError, setLimitError] = useState<LimitError>();
	const leave = useDoubleSubmitGuard(navigateBack);
	useStepHeader(formatMessage(isReviewing ? messages.reviewTitle : messages.newTitle));
	const startReview = () => setIsReviewing(true);

	return (
		<Form<ChoiceSet>
			initialValues={initialFormValues}
			mode="onChange"
			localCacheKey={localCacheKey}
			localCacheId={draftId}
			saveButtonLabel={formatMessage(messages.saveButton)}
			showStickySaveButton
			renderStickySection={
				isReviewing
					? undefined
					: () => <NamingStepNavigationButton onBegin={onBegin} onReview={startReview} />
			}
			onBeforeSubmit={({ options }) => {
				setLimitError(options.length < MIN_OPTIONS ? "min" : undefined);
				// If there are too many, the message about that is already there.
				return options.length >= MIN_OPTIONS && options.length <= MAX_OPTIONS;
			}}
			onSubmit={({ name, options }) => onSave({ name, options })}
			onSubmitSuccess={() => leave()}
			errorTitle={formatMessage(commonMessages.defaultError)}
		>
			{isReviewing ? (
				<QuoteReviewChoiceSet limitError={limitError} setLimitError={setLimitError} />
			) : (
				<QuoteCreateChoiceSet />
			)}
		</Form>
	);
}

/** Leaves out the assistant's button, since pressing it would abandon an unfinished set. */
function useStepHeader(title: string) {
	const navigation = useNavigation();
	const header = useBuildModalHeaderOptions({
		overrides: useMemo(() => ({ title, headerRight: nothing }), [title]),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
