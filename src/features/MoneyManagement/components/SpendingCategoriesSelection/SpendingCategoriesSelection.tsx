import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { List, type ListItemProps } from "@/components/List";
import { ErrorBanner } from "@/components/LoadAndError";
import { navigateBack } from "@/navigation/routes";
import { Button, type ContentOverlayHandle } from "@/tessaline";
import {
	getAllSpendingCategoriesFromGroups,
	type SpendingCategory,
	type SpendingCategoryGroups,
} from "../../hooks/useGroupedSpendingCategories";
import { MerchantCategoryListOverlay } from "./MerchantCategoryListOverlay";
import { messages } from "./messages";
import { SpendingCategoryListHeader } from "./SpendingCategoryListHeader";
import { SpendingCategoryListItem } from "./SpendingCategoryListItem";
import { useMapSectionListFromGroupedSpendingCategories } from "./useMapSectionList";

type Values = Record<string, boolean>;

interface SpendingCategoriesSelectionProps {
	/** The card's id, if it is issued already. */
	record?: string;
	groupedSpendingCategories: SpendingCategoryGroups;
	blockedCategoryKeys?: readonly string[];
	/** The screen closes when this resolves, and stays when it rejects. `before`: the keys when it opened. */
	setBlockedCategoryKeys: (keys: string[], before: string[]) => Promise<void>;
}

/** A switch for each of a card's spending categories. */
export function SpendingCategoriesSelection({
	record,
	groupedSpendingCategories,
	blockedCategoryKeys = [],
	setBlockedCategoryKeys,
}: SpendingCategoriesSelectionProps) {
	const { formatMessage } = useIntl();
	const [error, setError] = useState<{ message?: string }>();
	const overlay = useRef<ContentOverlayHandle>(null);
	const [shown, setShown] = useState<SpendingCategory>();
	const seeBreakdown = useCallback((category: SpendingCategory) => {
		setShown(category);
		overlay.current?.open();
	}, []);

	const keys = useMemo(
		() => getAllSpendingCategoriesFromGroups(groupedSpendingCategories).map(({ key }) => key),
		[groupedSpendingCategories],
	);
	const sections = useMapSectionListFromGroupedSpendingCategories(groupedSpendingCategories);
	const items = useMemo(
		() =>
			sections.map(
				(entry): ListItemProps => ({
					id: typeof entry === "string" ? `group ${entry}` : entry.key,
					renderOverride: {
						data: entry,
						render: () => <SpendingCategoryListItem entry={entry} seeBreakdown={seeBreakdown} />,
					},
				}),
			),
		[sections, seeBreakdown],
	);
	const blockedIn = (values: Values) => keys.filter((key) => !values[key]);
	return (
		<>
			<Form<Values>
				record={record}
				initialValues={Object.fromEntries(
					keys.map((key) => [key, !blockedCategoryKeys.includes(key)]),
				)}
				onBeforeSubmit={(values) => {
					const hasOne = blockedIn(values).length < keys.length;
					setError(
						hasOne ? undefined : { message: formatMessage(messages.minimumErrorBannerText) },
					);
					return hasOne;
				}}
				onSubmit={sendChanges((_, before, values) =>
					setBlockedCategoryKeys(blockedIn(values), blockedIn(before as Values)),
				)}
				onSubmitError={() => setError({})}
				onSubmitSuccess={navigateBack}
				scrollEnabled={false}
				renderStickySection={(submit, _label, isSubmitting) => (
					<Button
						label={formatMessage(messages.buttonLabel)}
						onPress={() => void submit()}
						loading={isSubmitting}
					/>
				)}
			>
				<SpendingCategoryListHeader keys={keys} />
				<ErrorBanner error={error} />
				{error ? <OnNextChange run={() => setError(undefined)} /> : null}
				<List items={items} />
			</Form>
			<MerchantCategoryListOverlay overlayRef={overlay} category={shown} />
		</>
	);
}

/** Calls `run` on the next change, e.g. to remove a message. */
function OnNextChange({ run }: { run: () => void }) {
	const { subscribe } = useFormContext();
	const latest = useRef(run);
	useEffect(
		() => subscribe({ formState: { values: true }, callback: () => latest.current() }),
		[subscribe],
	);
	return null;
}
