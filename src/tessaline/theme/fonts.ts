/** The font for each family, style and weight. The app loads the files under these names. */
export const fonts = {
	baseRegularRegular: { fontFamily: "inter-regular" },
	baseRegularMedium: { fontFamily: "inter-medium" },
	baseRegularBold: { fontFamily: "inter-bold" },
	baseRegularSemiBold: { fontFamily: "inter-semibold" },
	baseRegularExtraBold: { fontFamily: "inter-extrabold" },
	baseItalicRegular: { fontFamily: "inter-italic" },
	baseItalicMedium: { fontFamily: "inter-italic-medium" },
	baseItalicBold: { fontFamily: "inter-italic-bold" },
	baseItalicSemiBold: { fontFamily: "inter-italic-semibold" },
	baseItalicExtraBold: { fontFamily: "inter-italic-extrabold" },
	displayRegularBold: { fontFamily: "briskopro-bd" },
	displayRegularExtraBold: { fontFamily: "briskopro-xbd" },
	displayRegularBlack: { fontFamily: "briskopro-blk" },
};
