import "./UIMasteryInfo";
import "./UIMasteryItem";
import "./UIMasteryMainView";
import "./UIMasteryView";
