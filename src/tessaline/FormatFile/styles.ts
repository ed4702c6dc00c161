import { buildThemedStyles } from "../theme";

export const useStyles = buildThemedStyles((tokens) => {
	const coverParent = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;
	return {
		frame: {
			overflow: "hidden",
			borderWidth: tokens["border-base"],
			borderColor: tokens["color-border"],
			borderRadius: tokens["radius-base"],
			backgroundColor: tokens["color-surface--background"],
		},
		gapBelow: { marginBottom: tokens["space-small"] },
		frameInGrid: {
			width: tokens["space-extravagant"],
			height: tokens["space-extravagant"],
			marginRight: tokens["space-small"],
		},

		mediaInGrid: { width: "100%", height: "100%" },
		mediaFlat: { width: "100%", aspectRatio: 2.5 },
		picture: { width: "100%", height: "100%" },
		videoIcon: {
			padding: tokens["space-smaller"],
			borderRadius: tokens["radius-circle"],
			backgroundColor: "rgba(0, 0, 0, 0.5)",
		},

		file: { width: "100%", alignItems: "center" },
		fileInGrid: { height: "100%" },
		fileFlat: { height: tokens["space-extravagant"] },
		fileIcon: { flex: 1, justifyContent: "center" },
		fileName: {
			width: "100%",
			alignItems: "center",
			paddingHorizontal: tokens["space-smaller"],
			borderTopWidth: tokens["space-minuscule"],
			borderTopColor: tokens["color-border"],
		},

		overlay: { ...coverParent, alignItems: "center", justifyContent: "center" },
		dimmedOverlay: {
			paddingHorizontal: tokens["space-small"],
			backgroundColor: tokens["color-overlay--dimmed"],
		},
		errorOverlay: {
			borderWidth: tokens["border-base"],
			borderColor: tokens["color-critical"],
			borderRadius: tokens["radius-base"] - tokens["border-base"],
			backgroundColor: tokens["color-overlay--dimmed"],
		},
		errorOverlayFlat: { paddingBottom: tokens["space-large"] },
		errorIcon: {
			width: tokens["space-large"],
			height: tokens["space-large"],
			alignItems: "center",
			justifyContent: "center",
			borderRadius: tokens["radius-circle"],
			backgroundColor: tokens["color-surface"],
		},
		progressTrack: {
			width: "100%",
			height: 8,
			overflow: "hidden",
			borderRadius: tokens["radius-circle"],
			backgroundColor: tokens["color-interactive--background"],
		},
		progressFill: { height: "100%", backgroundColor: tokens["color-green"] },
	};
});
