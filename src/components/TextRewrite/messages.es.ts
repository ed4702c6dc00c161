export default {
	"components.TextRewrite.cheerful": "Alegre",
	"components.TextRewrite.casual": "Informal",
	"components.TextRewrite.professional": "Profesional",
	"components.TextRewrite.shorter": "Más corto",
	"components.TextRewrite.rewriteButtonLabel": "Reescribir",
	"components.TextRewrite.undo": "Deshacer",
	"components.TextRewrite.genericError": "No se pudo reescribir este mensaje. Inténtalo más tarde.",
	"components.TextRewrite.messageTooLongError":
		"El mensaje es demasiado largo para reescribirlo. Inténtalo con uno más corto.",
};
