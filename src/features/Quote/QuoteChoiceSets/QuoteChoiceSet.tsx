import { useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { useModalHeader } from "@/components/NavigationHeader";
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

const emptyChoiceSet: ChoiceSet = { name: "", options: [] };
const renderNothing = () => null;

/** Creates a set of options of which the client chooses one: first its name, then the options. */
export function QuoteChoiceSet() {
	const { formatMessage } = useIntl();
	const {
		onSave,
		initialFormValues = emptyChoiceSet,
		draftId,
		onBegin,
	} = useParams("QuoteChoiceSet");
	const localCacheKey = draftId ? LocalCacheKeys.QUOTE_CHOICE_SET : LocalCacheKeys.INVALID;
	const draft = useLocalCache(localCacheKey, { id: draftId });
	// A restored draft that has options starts at the second step.
	const [isReviewing, setIsReviewing] = useState(() => {
		const draftInput = readInput(draft.applyFromLocalCache() ?? {});
		const { options = initialFormValues.options } = draftInput.changes as Partial<ChoiceSet>;
		return options.length > 0;
	});
	const [limitError, setLimitError] = useState<LimitError>();
	const navigateBackOnce = useDoubleSubmitGuard(navigateBack);
	useStepHeader(formatMessage(isReviewing ? messages.reviewTitle : messages.newTitle));

	function checkNumberOfOptions({ options }: ChoiceSet): boolean {
		const hasTooFew = options.length < MIN_OPTIONS;
		setLimitError(hasTooFew ? "min" : undefined);
		// If there are too many, the message about that is already there.
		return !hasTooFew && options.length <= MAX_OPTIONS;
	}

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
					: () => (
							<NamingStepNavigationButton onBegin={onBegin} onReview={() => setIsReviewing(true)} />
						)
			}
			onBeforeSubmit={checkNumberOfOptions}
			onSubmit={({ name, options }) => onSave({ name, options })}
			onSubmitSuccess={() => navigateBackOnce()}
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
	const overrides = useMemo(() => ({ title, headerRight: renderNothing }), [title]);
	useModalHeader({ overrides });
}
