import { useState } from "react";
import { useIntl } from "react-intl";
import { FlatList, View } from "react-native";
import { useGalleryPreview } from "@/components/GalleryPreview";
import { LoadAndError } from "@/components/LoadAndError";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import {
	ActivityIndicator,
	Button,
	buildThemedStyles,
	EmptyState,
	FormatFileThumbnail,
	PressableRow,
} from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { gridSizes } from "./gridSizes";
import { messages } from "./messages";
import { useAttachmentsQuery } from "./useAttachmentsQuery";

interface FilesTabProps {
	clientId?: string;
	/** Where the screen scrolls as a whole; else the grid fills its place. */
	height?: number;
}

/** Everything that was photographed or filed for a client. */
export function FilesTab({ clientId, height }: FilesTabProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { openGalleryPreview } = useGalleryPreview();
	// The window may be wider than the place that the app has in it.
	const [width, setWidth] = useState(0);
	const { columns, side, pageSize } = gridSizes(width);
	const { data, error, loading, hasNextPage, refetch, loadNextPage } = useAttachmentsQuery(
		clientId,
		pageSize,
	);
	useRefetchOnConnection(() => {
		// What fails again is in `error`.
		if (error) refetch().catch(() => undefined);
	});
	const files = data?.mediaLibrary?.nodes.map(({ id, file }) => ({ ...file, id })) ?? [];

	const preview = (startIndex: number) =>
		openGalleryPreview({
			images: files.map(({ url, thumbnailUrl }) => ({
				path: url ?? "",
				thumbnailPath: thumbnailUrl || url || "",
			})),
			startIndex,
			source: "FilesTab",
		});
	const footer = () => {
		if (!hasNextPage || files.length === 0) return null;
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
			style={[styles.area, height === undefined ? styles.filling : { height }]}
			onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
		>
			<LoadAndError loading={loading && !data} error={data ? undefined : error} />
			<FlatList
				// The number of columns can't change in a list that stands.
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
						style={[styles.tile, { width: side + styles.tile.paddingHorizontal * 2 }]}
						onPress={() => preview(index)}
					>
						<FormatFileThumbnail
							file={item}
							createThumbnail={createThumbnail}
							testID="format-file"
							size={{ width: side, height: side }}
						/>
					</PressableRow>
				)}
				ListEmptyComponent={
					data ? <EmptyState icon="files" description={formatMessage(messages.noFiles)} /> : null
				}
				ListFooterComponent={footer()}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	area: { backgroundColor: tokens["color-surface"] },
	filling: { flex: 1 },
	grid: {
		paddingTop: tokens["space-base"],
		// The first tile stands at the edge of all texts.
		paddingLeft: tokens["space-base"] - tokens["space-smaller"],
		// The round "+" lies over the corner.
		paddingBottom: tokens["space-extravagant"] + tokens["space-slim"],
	},
	tile: {
		alignItems: "center",
		paddingHorizontal: tokens["space-smaller"],
		marginBottom: tokens["space-small"],
	},
	footer: { alignItems: "center", paddingHorizontal: tokens["space-base"] },
}));
