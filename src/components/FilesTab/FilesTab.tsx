import { HeaderHeightContext } from "@react-navigation/elements";
import { useContext, useState } from "react";
import { useIntl } from "react-intl";
import { FlatList, View } from "react-native";
import { useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { useGalleryPreview } from "@/components/GalleryPreview";
import { LoadAndError } from "@/components/LoadAndError";
import { InScrollViewContext } from "@/components/ObjectViewTabs";
import {
	ActivityIndicator,
	Button,
	buildThemedStyles,
	EmptyState,
	FormatFileThumbnail,
	PressableRow,
	useFreeSpace,
} from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { gridSizes } from "./gridSizes";
import { messages } from "./messages";
import { useAttachmentsQuery } from "./useAttachmentsQuery";

/** The height of the tab names and the margins around the grid. */
const SPACE_AROUND_GRID_PX = 48 + 64;

/** The grid fills its page. If the screen scrolls as a whole, it fills the rest of the window. */
function useGridStyle() {
	const isInScrollView = useContext(InScrollViewContext);
	const { height: windowHeight } = useFreeSpace();
	const headerHeight = useContext(HeaderHeightContext) ?? 0;
	const tabBarHeight = useBottomTabsTotalHeight();
	if (!isInScrollView) return { flex: 1 };
	return { height: windowHeight - tabBarHeight - headerHeight - SPACE_AROUND_GRID_PX };
}

/** All photos and files of a client. */
export function FilesTab({ clientId }: { clientId?: string }) {
	const styles = useStyles();
	const gridStyle = useGridStyle();
	const { formatMessage } = useIntl();
	const { openGalleryPreview } = useGalleryPreview();
	// Measured, since the window may be wider than the app's own area.
	const [width, setWidth] = useState(0);
	const { columns, tileSize, pageSize } = gridSizes(width);
	const { data, error, loading, hasNextPage, loadNextPage } = useAttachmentsQuery(
		clientId,
		pageSize,
	);
	const files = data?.mediaLibrary?.nodes.map(({ id, file }) => ({ ...file, id })) ?? [];

	const openPreview = (startIndex: number) =>
		openGalleryPreview({
			images: files.map(({ url, thumbnailUrl, fileName, contentType }) => ({
				path: url ?? "",
				thumbnailPath: thumbnailUrl || url || "",
				name: fileName,
				type: contentType,
			})),
			startIndex,
			source: "FilesTab",
		});
	const renderFooter = () => {
		if (!hasNextPage || files.length === 0) return undefined;
		return (
			<View style={styles.footer}>
				{loading ? (
					<ActivityIndicator size="small" testID="load-more-activity-indicator" />
				) : (
					<Button
						label={formatMessage(messages.loadMore)}
						type="tertiary"
						variation="learning"
						testID="load-more-attachments"
						onPress={() => void loadNextPage()}
					/>
				)}
			</View>
		);
	};
	return (
		<View
			style={[styles.area, gridStyle]}
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
		>
			<LoadAndError loading={loading && !data} error={data ? undefined : error} />
			<FlatList
				// A mounted list can't change its number of columns.
				key={columns}
				data={files}
				keyExtractor={({ id }) => id}
				numColumns={columns}
				nestedScrollEnabled
				initialNumToRender={7}
				windowSize={5}
				contentContainerStyle={styles.grid}
				renderItem={({ item, index }) => (
					<PressableRow
						testID="attachment-item"
						accessibilityLabel={item.fileName}
						style={[styles.tile, { width: tileSize + styles.tile.paddingHorizontal * 2 }]}
						onPress={() => openPreview(index)}
					>
						<FormatFileThumbnail
							file={item}
							createThumbnail={createThumbnail}
							testID="format-file"
							size={{ width: tileSize, height: tileSize }}
						/>
					</PressableRow>
				)}
				// An empty grid would look as if it were still loading.
				ListEmptyComponent={
					data ? (
						<EmptyState icon="files" description={formatMessage(messages.noFiles)} />
					) : undefined
				}
				ListFooterComponent={renderFooter()}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	area: { backgroundColor: tokens["color-surface"] },
	grid: {
		paddingTop: tokens["space-base"],
		// Aligns the first tile with the texts.
		paddingLeft: tokens["space-base"] - tokens["space-smaller"],
		// Leaves room for the round "+" button.
		paddingBottom: tokens["space-extravagant"] + tokens["space-slim"],
	},
	tile: {
		alignItems: "center",
		paddingHorizontal: tokens["space-smaller"],
		marginBottom: tokens["space-small"],
	},
	footer: { alignItems: "center", paddingHorizontal: tokens["space-base"] },
}));
