export default {
	"features.EmailCommunication.components.image": "imagen",
	"features.EmailCommunication.components.file": "archivo",
};
