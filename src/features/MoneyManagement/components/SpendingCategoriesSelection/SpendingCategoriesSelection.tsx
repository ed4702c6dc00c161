import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { Form, sendChanges } from "@/components/Form";
import { List, type ListItemProps } from "@/components/List";
import { ErrorBanner } from "@/components/LoadAndError";
import { navigateBack } from "@/navigation/routes";
import { Button, type ContentOverlayHandle } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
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

type AllowedByCategoryKey = Record<string, boolean>;

interface SpendingCategoriesSelectionProps {
	/** The card's id, if it is issued already. */
	record?: string;
	groupedSpendingCategories: SpendingCategoryGroups;
	blockedCategoryKeys?: readonly string[];
	/** The screen closes when this resolves, and stays when it rejects. `previousKeys`: the keys when it opened. */
	setBlockedCategoryKeys: (keys: string[], previousKeys: string[]) => Promise<void>;
}

/** A switch for each of a card's spending categories. */
export function SpendingCategoriesSelection({
	record,
	groupedSpendingCategories,
	blockedCategoryKeys = [],
	setBlockedCategoryKeys,
}: SpendingCategoriesSelectionProps) {
	const { formatMessage } = useIntl();
	/** Without a message, the banner only says that something went wrong. */
	const [error, setError] = useState<{ message?: string }>();
	const breakdownOverlayRef = useRef<ContentOverlayHandle>(null);
	const [breakdownCategory, setBreakdownCategory] = useState<SpendingCategory>();
	const seeBreakdown = useCallback((category: SpendingCategory) => {
		setBreakdownCategory(category);
		breakdownOverlayRef.current?.open();
	}, []);

	const categoryKeys = useMemo(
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
	const getBlockedKeys = (values: AllowedByCategoryKey) =>
		categoryKeys.filter((key) => !values[key]);
	return (
		<>
			<Form<AllowedByCategoryKey>
				record={record}
				initialValues={Object.fromEntries(
					categoryKeys.map((key) => [key, !blockedCategoryKeys.includes(key)]),
				)}
				onBeforeSubmit={(values) => {
					const hasAllowedCategory = getBlockedKeys(values).length < categoryKeys.length;
					setError(
						hasAllowedCategory
							? undefined
							: { message: formatMessage(messages.minimumErrorBannerText) },
					);
					return hasAllowedCategory;
				}}
				onSubmit={sendChanges(({ valuesBefore, values }) =>
					setBlockedCategoryKeys(
						getBlockedKeys(values),
						getBlockedKeys(valuesBefore as AllowedByCategoryKey),
					),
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
				<SpendingCategoryListHeader keys={categoryKeys} />
				<ErrorBanner error={error} />
				{error ? <OnNextChange onChange={() => setError(undefined)} /> : null}
				<List items={items} />
			</Form>
			<MerchantCategoryListOverlay overlayRef={breakdownOverlayRef} category={breakdownCategory} />
		</>
	);
}

/** Calls `onChange` when a value changes, to remove a message. */
function OnNextChange({ onChange }: { onChange: () => void }) {
	const { subscribe } = useFormContext();
	const latestOnChangeRef = useLatest(onChange);
	useEffect(
		() => subscribe({ formState: { values: true }, callback: () => latestOnChangeRef.current() }),
		[subscribe],
	);
	return null;
}
