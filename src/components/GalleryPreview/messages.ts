import type { MessageDescriptor } from "react-intl";

const id = "components.GalleryPreview";

export const messages = {
	openFailed: { id: `${id}.openFailed`, defaultMessage: "No app here opens this file" },
	deleteAlertTitle: { id: `${id}.deleteAlertTitle`, defaultMessage: "Delete" },
	deleteAlertMessage: {
		id: `${id}.deleteAlertMessage`,
		defaultMessage: "Are you sure you want to delete this image?",
	},
	deleteCancelButton: { id: `${id}.deleteCancelButton`, defaultMessage: "Cancel" },
	deleteConfirmButton: { id: `${id}.deleteConfirmButton`, defaultMessage: "Delete" },
	label: { id: `${id}.label`, defaultMessage: "Pictures" },
	close: { id: `${id}.close`, defaultMessage: "Close" },
	annotate: { id: `${id}.annotate`, defaultMessage: "Annotate image" },
	share: { id: `${id}.share`, defaultMessage: "Share" },
	delete: { id: `${id}.delete`, defaultMessage: "Delete" },
	thumbnail: { id: `${id}.thumbnail`, defaultMessage: "Thumbnail {position}" },
	open: { id: `${id}.open`, defaultMessage: "Open" },
	shareFailed: { id: `${id}.shareFailed`, defaultMessage: "The image could not be shared" },
	cancel: { id: `${id}.cancel`, defaultMessage: "Cancel" },
	undo: { id: `${id}.undo`, defaultMessage: "Undo" },
	done: { id: `${id}.done`, defaultMessage: "Done" },
	red: { id: `${id}.red`, defaultMessage: "Red" },
	white: { id: `${id}.white`, defaultMessage: "White" },
	black: { id: `${id}.black`, defaultMessage: "Black" },
	pictureMissing: {
		id: `${id}.pictureMissing`,
		defaultMessage: "This picture could not be loaded",
	},
	annotateFailed: {
		id: `${id}.annotateFailed`,
		defaultMessage: "The drawing could not be saved. Please try again.",
	},
} satisfies Record<string, MessageDescriptor>;
