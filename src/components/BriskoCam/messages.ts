/*
 * Declares the camera's texts with their ids and English defaults. Components pass an entry to
 * `formatMessage`, some with values: `mode` for the flash, `count` for the photos and `factor` for
 * the zoom.
 */
import type { MessageDescriptor } from "react-intl";

const id = "components.BriskoCam";
/**
 * Prefix for the texts of single controls: the done button's id becomes
 * "components.BriskoCam.components.DoneButton.done". Translations are keyed by the full id, so
 * changing a prefix detaches them.
 */
const controls = `${id}.components` as const;

/**
 * `satisfies` checks each entry but keeps the exact keys, so a misspelt name such as
 * `messages.exitt` fails to compile.
 */
export const messages = {
	editImage: {
		id: `${controls}.EditImageButton.photoEdit.title`,
		defaultMessage: "Edit Image",
	},
	done: { id: `${controls}.DoneButton.done`, defaultMessage: "Done" },
	limitTitle: {
		id: `${controls}.PhotoLimitWarning.photoLimitWarning.title`,
		defaultMessage: "Photo limit reached",
	},
	limitMessage: {
		id: `${controls}.PhotoLimitWarning.photoLimitWarning.message`,
		defaultMessage: "Delete photos to take more",
	},
	exit: { id: `${id}.exit`, defaultMessage: "Brisko Cam Exit" },
	flash: { id: `${id}.flash`, defaultMessage: "Brisko Cam Flash" },
	flashMode: {
		id: `${id}.flashMode`,
		defaultMessage: "{mode, select, on {On} auto {Automatic} other {Off}}",
	},
	switchCamera: { id: `${id}.switchCamera`, defaultMessage: "Brisko Cam Switch Camera" },
	takePhoto: { id: `${id}.takePhoto`, defaultMessage: "Take photo" },
	photos: {
		id: `${id}.photos`,
		defaultMessage: "{count, plural, =0 {No photos} one {# photo} other {# photos}}",
	},
	zoom: { id: `${id}.zoom`, defaultMessage: "Zoom {factor}" },
	errorTitle: { id: `${id}.errorTitle`, defaultMessage: "Error" },
	captureFailed: {
		id: `${id}.captureFailed`,
		defaultMessage: "Failed to capture photo. Please try again.",
	},
	denied: {
		id: `${id}.denied`,
		defaultMessage: "Brisko may not use the camera. Allow it in your phone's settings.",
	},
	missing: { id: `${id}.missing`, defaultMessage: "The camera can't be opened." },
} satisfies Record<string, MessageDescriptor>;
