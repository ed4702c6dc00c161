import { type RefObject, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Divider,
	Text,
} from "@/tessaline";
import type { SpendingCategory } from "../../hooks/useGroupedSpendingCategories";

interface MerchantCategoryListOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	category: SpendingCategory | undefined;
}

/** The kinds of shops in a spending category. */
export function MerchantCategoryListOverlay({
	overlayRef,
	category,
}: MerchantCategoryListOverlayProps) {
	const { locale } = useIntl();
	const styles = useStyles();
	const sortedMerchantCategories = useMemo(() => {
		// On phones, each `localeCompare` takes milliseconds.
		const { compare } = new Intl.Collator(locale);
		return [...(category?.merchantCategories ?? [])].sort((one, other) =>
			compare(one.label, other.label),
		);
	}, [category, locale]);
	return (
		<ContentOverlay
			ref={overlayRef}
			title={category?.title}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			isDraggable={false}
		>
			<View style={styles.list}>
				{sortedMerchantCategories.map(({ key, label }, index) => (
					<View key={key} testID={`category-id-${key}`}>
						{index ? <Divider /> : null}
						<View style={styles.row}>
							<Text>{label}</Text>
						</View>
					</View>
				))}
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-base"] },
	row: { minHeight: 52, justifyContent: "center" },
}));
