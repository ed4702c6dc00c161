export const messages = {
	loadMore: { id: "components.FilesTab.loadMore", defaultMessage: "Load More" },
	noFiles: {
		id: "components.FilesTab.noFiles",
		defaultMessage: "Photos and files from notes and work show up here.",
	},
};
