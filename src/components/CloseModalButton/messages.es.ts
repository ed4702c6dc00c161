export default { "components.CloseModalButton.modalClose": "Cerrar" };
