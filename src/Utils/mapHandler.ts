import { LOCATION_ADDRESS } from '@/Constants/maps';
import type { EdgePadding, MapHandle } from '@/Device/map/types';
import { LatLng, type Point, type Region } from './coordinates';

type CameraRequest = Point & { center?: Point; zoom?: number; pitch?: number; heading?: number };
type SnapshotOptions = { width: number; height: number; quality?: number };

/** Steers one map view. A screen makes one and keeps it; without a view every operation does nothing. */
export class MapHandler {
  private mapView: MapHandle | null = null;

  /** Can be given to the map as its `ref`. */
  assignRef = (view: MapHandle | null) => {
    this.mapView = view;
  };

  /**
   * The callback does not wait for the end of the movement. Maps that know no zoom steps go by the altitude,
   * in metres.
   */
  moveToLocation = (
    center: Point | null | undefined,
    callback?: () => void,
    duration = 500,
    zoom = 10,
    altitude = 2000,
  ) => {
    if (!this.mapView || !LatLng.validate(center)) return;
    const { latitude, longitude } = center;
    this.mapView.animateCamera({ altitude, zoom, center: { latitude, longitude } }, duration);
    callback?.();
  };

  moveToRegion = (region: Region | null | undefined, duration?: number) => {
    if (region) this.mapView?.animateToRegion(region, duration);
  };

  animateToRegion = (region: Point | null | undefined, duration?: number) => {
    if (LatLng.validateRegion(region)) this.mapView?.animateToRegion(region, duration);
  };

  moveToCenterLocation = (point: Point | null | undefined, duration = 500) => {
    if (!LatLng.validate(point)) return;
    const { latitudeDelta, longitudeDelta } = LOCATION_ADDRESS;
    const { latitude, longitude } = point;
    this.mapView?.animateToRegion({ latitude, longitude, latitudeDelta, longitudeDelta }, duration);
  };

  fitToCoordinates = (
    coordinates: readonly (Point | null | undefined)[] | null | undefined,
    options?: { edgePadding?: EdgePadding },
  ) => {
    const points = LatLng.getValidCoordinates(coordinates);
    if (points.length > 0) this.mapView?.fitToCoordinates(points, options);
  };

  getCameraInfo = async () => this.mapView?.getCamera();

  animateCamera = async (camera: CameraRequest | null | undefined, duration = 0) => {
    if (!camera) return;
    const center = {
      latitude: camera.center?.latitude || camera.latitude,
      longitude: camera.center?.longitude || camera.longitude,
    };
    if (!LatLng.validate(center)) return;
    const { pitch, heading, zoom } = camera;
    this.mapView?.animateCamera({ center, pitch, heading, ...(zoom ? { zoom } : undefined) }, duration);
  };

  /** Gives the address of a JPEG file. */
  takeSnapshot = async (options: SnapshotOptions) => this.mapView?.takeSnapshot(options);

  getMapBoundaries = async () => (this.mapView ? this.mapView.getBoundaries() : null);
}
