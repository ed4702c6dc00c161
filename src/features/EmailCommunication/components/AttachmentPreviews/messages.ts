export const messages = {
	image: { id: "features.EmailCommunication.components.image", defaultMessage: "image" },
	file: { id: "features.EmailCommunication.components.file", defaultMessage: "file" },
};
