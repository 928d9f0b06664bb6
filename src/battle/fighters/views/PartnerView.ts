/*
 * Three component names share one behaviour: each plays its clips just as `FigureView` does.
 */
import { component } from "../../../engine";
import { FigureView } from "./FigureView";

@component("PartnerView")
export class PartnerView extends FigureView {}

@component("HelperView")
export class HelperView extends FigureView {}

@component("helper23103View")
export class helper23103View extends HelperView {}
