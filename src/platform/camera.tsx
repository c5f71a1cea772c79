export { CameraView } from '#dev/simulator/CameraView';
